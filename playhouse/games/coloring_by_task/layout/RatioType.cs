namespace Playhouse.Games.ColoringByTask;

/// <summary>Screens by their shape, from the narrowest to the widest.</summary>
internal enum RatioType
{
    VGA,
    HD,
    HD_PLUS,
}
