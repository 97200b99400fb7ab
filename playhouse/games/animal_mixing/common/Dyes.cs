namespace Playhouse.Games.AnimalMixing;

/// <summary>Colors that a thing can take in place of its own.</summary>
internal static class Dyes
{
    public const string Red = "#f2645a";
    public const string Orange = "#ff9d4d";
    public const string Sun = "#ffd34e";
    public const string Grass = "#8ccf5a";
    public const string Mint = "#6fd3b5";
    public const string Sky = "#4db4e8";
    public const string Violet = "#a98be0";
    public const string Pink = "#ff9fb6";
    public const string Chocolate = "#b57a4e";
}
