namespace Playhouse.Games.ColoringByTask;

/// <summary>What the zones of a picture show. The order is that of the buttons.</summary>
internal enum PlayMode { Numbers, Letters, Additions, Subtractions, Mixed }
