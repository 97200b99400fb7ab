#:project ../packer/Packer.csproj
#:property PublishAot=false

// dotnet run tools/areas.cs -- OUT.png DRAWING.svg
// Shows a page to color with each of its areas in another color, as a child could fill them, or a picture to color by task with the
// place of each zone's value, and tells what is wrong with it.

if (args.Length != 2)
{
    Console.Error.WriteLine("usage: dotnet run tools/areas.cs -- OUT.png DRAWING.svg");
    return 2;
}
try
{
    Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(args[0]))!);
    var (found, faults) = Packer.AreaPreview.Save(args[1], args[0]);
    Console.WriteLine(found);
    foreach (var fault in faults)
        Console.Error.WriteLine($"WRONG: {fault}");
    return faults.Count == 0 ? 0 : 1;
}
catch (Exception fault)
{
    Console.Error.WriteLine(fault is IOException ? fault.Message : $"{fault}");
    return 1;
}
