namespace Playhouse.Core;

/// <summary>The English names of countries, by their codes.</summary>
public sealed class CountryName
{
    private readonly Dictionary<string, string> codeToName = [];

    public CountryName() => TextTable.Read(ShippedFile.ReadText(Path.Combine(Folders.Resources, "countries.txt")) ?? "", codeToName);

    /// <summary>The name of the country that the system is set to; null when it names none.</summary>
    public string? GetCountryName() => codeToName.GetValueOrDefault(ThisDevice.Region);
}
