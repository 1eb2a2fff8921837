/** The SKU, shelf, title and price of products whose SKUs are built into the app. */
const table = `
  8130    | Air Fresheners        | Cabinwell Pine Air Freshener, 3 Pack                  | 3.99
  332603  | Washer Fluid          | Clearlane All Season Washer Fluid, 1 Gallon           | 4.49
  595022  | Brake & Parts Cleaner | Otterglide Quick Dry Brake & Parts Cleaner, 14 oz.    | 5.99
  369511  | Car Wash Soap         | Suds & Son Wash Mitt with Soap, 4 oz.                 | 7.99
  629652  | Air Fresheners        | Cabinwell New Car Air Freshener                       | 2.49
  10241   | Penetrating Oil       | Merrow Penetrating Oil, Pocket Size                   | 3.49
  401968  | Washer Fluid          | Clearlane De-Icer Washer Fluid, 1 Gallon              | 4.99
  523845  | Car Wash Soap         | Suds & Son Wash and Wax, 16 oz.                       | 6.99
  1943    | Brake Fluid           | Merrow DOT 3 Brake Fluid, 12 oz.                      | 4.79
  1150940 | Air Fresheners        | Softmile Linen Vent Clip                              | 3.29
  268984  | Fuel System Cleaner   | Merrow Injector Cleaner, 6 oz.                        | 5.49
  629135  | Air Fresheners        | Softmile Citrus Vent Clip                             | 3.29
  805241  | Washer Fluid          | Clearlane Washer Fluid Tablets, 10 Pack               | 6.49
  115587  | Penetrating Oil       | Otterglide White Lithium Grease, 10 oz.               | 6.29
  209578  | Brake Fluid           | Merrow DOT 4 Brake Fluid, 12 oz.                      | 5.79
  595023  | Brake & Parts Cleaner | Otterglide Electrical Contact Cleaner, 11 oz.         | 7.49
  805254  | Car Wash Soap         | Suds & Son Wheel Cleaner, 20 oz.                      | 8.49
  530071  | Car Wax               | Suds & Son Quick Detailer, 16 oz.                     | 7.99
  268983  | Fuel System Cleaner   | Merrow Fuel Stabilizer, 8 oz.                         | 6.99
  315522  | Air Fresheners        | Cabinwell Leather Air Freshener                       | 2.49
  1172249 | Car Wash Soap         | Suds & Son Interior Wipes, 30 Count                   | 5.99
  813454  | Car Wax               | Suds & Son Tire Shine, 16 oz.                         | 8.99
  485448  | Penetrating Oil       | Otterglide Silicone Spray, 11 oz.                     | 5.49
  1089075 | Car Wash Soap         | Suds & Son Glass Cleaner, 19 oz.                      | 4.99
  344860  | Washer Fluid          | Clearlane Rain Repellent Washer Fluid, 1 Gallon       | 7.99
  90068   | Penetrating Oil       | Merrow Anti-Seize, 1 oz.                              | 3.99
  379668  | Car Wax               | Suds & Son Bug and Tar Remover, 16 oz.                | 6.99
  268982  | Fuel System Cleaner   | Merrow Octane Booster, 8 oz.                          | 6.49
  158312  | Air Fresheners        | Cabinwell Coconut Air Freshener                       | 2.49
  158311  | Air Fresheners        | Cabinwell Cherry Air Freshener                        | 2.49
  630947  | Car Wash Soap         | Suds & Son Microfiber Towels, 6 Pack                  | 8.99
  751678  | Jump Starters         | Ironvolt Lead-Acid Jump Starter, 700 A                | 79.99
  480319  | Jump Starters         | Ironvolt Lead-Acid Jump Starter, 900 A                | 94.99
  547881  | Jump Starters         | Ironvolt Lead-Acid Jump Starter, 1200 A               | 119.99
  480327  | Jump Starters         | Ironvolt Lead-Acid Jump Starter with Compressor       | 129.99
  1227957 | Jump Starters         | Ironvolt Lead-Acid Jump Starter, 12 V and 24 V        | 179.99`;

/**
 * Parsed once, when the module loads, and kept in the order of the rows. The outer trim drops the
 * line break after the opening backtick; without it, the first line would be empty and become an
 * entry with an empty SKU and a price of NaN. It also strips the indentation of the first row,
 * which does no harm because each cell is trimmed again.
 */
export const numberedProducts = table
  .trim()
  .split('\n')
  .map((line) => {
    // The padding only aligns the columns. The first row becomes "8130", "Air Fresheners",
    // "Cabinwell Pine Air Freshener, 3 Pack" and "3.99". Commas in a title are fine, but a "|"
    // would cut the title short and push its rest into the price, which would then be NaN.
    const [sku, shelfName, title, price] = line.split('|').map((cell) => cell.trim());
    // The SKU stays a string, because findProduct looks it up in a map with string keys. It must
    // have at most eight digits and no leading zero, since findByUpc reads eight digits from the
    // barcode and strips the zeros in front. The shelf name must be one that findShelf knows, as
    // createNumberedProducts uses the result without a check.
    return { sku: sku!, shelfName: shelfName!, title: title!, price: Number(price) };
  });
