namespace Playhouse.Shell;

/// <summary>The buttons of a game that stands in the world.</summary>
public class GameItemSpriteButtons : GlowingGameItemButtons<SpriteRenderer>;
