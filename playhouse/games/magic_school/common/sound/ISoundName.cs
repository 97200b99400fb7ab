namespace Playhouse.Games.MagicSchool;

/// <summary>Names a sound.</summary>
public interface ISoundName;
