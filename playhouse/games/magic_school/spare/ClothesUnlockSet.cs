namespace Playhouse.Games.MagicSchool;

/// <summary>Clothes that are unlocked together.</summary>
public sealed class ClothesUnlockSet : Configuration
{
    internal string _unlockSequenceName = "";
    internal ClothName[] _clothNames = [];

    public string UnlockSequenceName => _unlockSequenceName;

    public ClothName[] ClothNames => _clothNames;

    /// <summary>Their names, as they are stored.</summary>
    public List<string> GetClothes() => [.. _clothNames.Select(cloth => $"{cloth}")];
}
