namespace Playhouse.Shell;

/// <summary>Those of a game that stands in the world.</summary>
public class GameItemSpriteButtons : GlowingGameItemButtons<SpriteRenderer>;
