using Playhouse.Gameplay;

namespace Playhouse.Games.ColoringByTask;

/// <summary>Things that pop in together.</summary>
internal sealed record BounceScalerGroup(params IReadOnlyList<BounceScaler> BounceScaler);
