namespace Playhouse.Games.MagicSchool;

/// <summary>A <see cref="SoundSet"/> with all that it can play.</summary>
public sealed record SoundGroup(SoundGroupName GroupName, params SoundName[] SoundNames);
