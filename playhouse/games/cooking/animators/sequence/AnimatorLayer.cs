/*
 * Groups the states of one layer, within which transitions lead.
 */
namespace Playhouse.Games.Cooking;

public sealed record AnimatorLayer(string Name, List<AnimatorState> States);
