/*
 * Builds the books of this assembly into the output folder; exits with 0 when Build succeeds, 1
 * when not, 2 for wrong arguments.
 */
using Packer;

if (args.Length != 2 || !Directory.Exists(args[0]))
{
    Console.Error.WriteLine("usage: bookmaker CONTENT-FOLDER OUTPUT-FOLDER");
    return 2;
}
// Found by reflection: each needs a public constructor without parameters.
var books = typeof(Book).Assembly.GetTypes()
    .Where(type => type.IsSubclassOf(typeof(Book)) && !type.IsAbstract)
    .Select(type => (Book)Activator.CreateInstance(type)!);
var (content, output) = (Path.GetFullPath(args[0]), Path.GetFullPath(args[1]));
return BookBuilder.Build(books, Books.Collections.All, content, output, BuildCache.OfUser(), Console.WriteLine) ? 0 : 1;
