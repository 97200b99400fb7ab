#:project ../packer/Packer.csproj
#:property PublishAot=false

// dotnet run tools/areas.cs -- OUT.png PAGE.svg
// Shows a page to color with each of its areas in another colour, as a child could fill them, and tells what is wrong with it.

if (args.Length != 2)
{
    Console.Error.WriteLine("usage: dotnet run tools/areas.cs -- OUT.png PAGE.svg");
    return 2;
}
try
{
    Console.WriteLine($"{Packer.AreaPreview.Save(args[1], args[0])} areas");
    return 0;
}
catch (Exception fault)
{
    Console.Error.WriteLine(fault);
    return 1;
}
