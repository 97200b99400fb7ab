using Packer;

if (args.Length != 2 || !Directory.Exists(args[0]))
{
    Console.Error.WriteLine("usage: packer CONTENT-FOLDER OUTPUT-FOLDER");
    return 2;
}
return PackBuilder.Build(Path.GetFullPath(args[0]), Path.GetFullPath(args[1]), BuildCache.OfUser(), Console.WriteLine) ? 0 : 1;
