using Playhouse.Core;

namespace Playhouse.Games.Planes;

/// <summary>A present has been unwrapped before the pilot's eyes.</summary>
public sealed class HeroReactToPresentSignal : ASignal<PresentEdibility>;
