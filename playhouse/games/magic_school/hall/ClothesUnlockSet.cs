namespace Playhouse.Games.MagicSchool;

/// <summary>Clothes that are unlocked one after another.</summary>
public sealed class ClothesUnlockSet : Configuration
{
    internal string _unlockSequenceName = "";
    internal ClothName[] _clothNames = [];

    public string UnlockSequenceName => _unlockSequenceName;

    public ClothName[] ClothNames => _clothNames;

    /// <summary>By their names.</summary>
    public List<string> GetClothes() => [.. _clothNames.Select(static cloth => $"{cloth}")];
}
