namespace Playhouse.Shell;

/// <summary>Those of a game that stands in the world.</summary>
public sealed class GameItemSpriteButtons : GlowingGameItemButtons<SpriteRenderer>;
