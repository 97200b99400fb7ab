namespace Playhouse.Shell;

/// <summary>Those of a game that stands on a canvas.</summary>
public class GameItemUIButtons : GlowingGameItemButtons<Image>;
