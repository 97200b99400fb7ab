using Playhouse.Gameplay;
using Stage;

namespace Director.Trials.Blocks;

/// <summary>A place for the frog; a lily pad gives way below it.</summary>
internal sealed record Seat(Vector2 At, BounceScaler? Pad = null);
