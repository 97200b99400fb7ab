namespace Playhouse.Shell;

/// <summary>The buttons of a game that stands on a canvas.</summary>
public class GameItemUIButtons : GlowingGameItemButtons<Image>;
