/*
 * Ties a pair of coordinates to one screen shape, compared by value.
 */
namespace Playhouse.Games.ColoringByTask;

internal sealed record AspectRatioVector(RatioType RatioType, Vector2 Value) : AspectRatioData<Vector2>(RatioType, Value);
