namespace Playhouse.Games.MagicSchool;

/// <summary>A sound by its file.</summary>
/// <param name="Name">May have folders before it and an extension behind.</param>
public sealed record SoundName(string Name, string ShortName = "", int ID = 0) : ISoundName
{
    /// <summary>The file's name alone, as a <see cref="SoundSet"/> knows it.</summary>
    public string NameToPlay => Path.GetFileNameWithoutExtension(Name);
}
