using System.Runtime.InteropServices;
using System.Security.Cryptography;
using System.Text;

namespace Packer;

/// <summary>Everything beside the sources that decides a pack's bytes.</summary>
internal static class PackerVersion
{
    /// <summary>Changes with the packer's code (the pack format is part of it), with each library, and with .NET.</summary>
    public static string Sum { get; } = Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(Describe())));

    private static string Describe()
    {
        var packer = typeof(PackerVersion).Assembly;
        return string.Join('\n',
            packer.ManifestModule.ModuleVersionId,
            File.ReadAllText(Path.ChangeExtension(packer.Location, ".deps.json")),
            RuntimeInformation.FrameworkDescription,
            RuntimeInformation.RuntimeIdentifier);
    }
}
