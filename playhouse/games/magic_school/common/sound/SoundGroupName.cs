namespace Playhouse.Games.MagicSchool;

/// <summary>Names a <see cref="SoundSet"/>.</summary>
public sealed record SoundGroupName(string Name, int ID = 0);
