/*
 * Ties a single number to one screen shape, compared by value.
 */
namespace Playhouse.Games.ColoringByTask;

internal sealed record AspectRatioSize(RatioType RatioType, float Value) : AspectRatioData<float>(RatioType, Value);
