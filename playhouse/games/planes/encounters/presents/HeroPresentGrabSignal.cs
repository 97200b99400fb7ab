using Playhouse.Core;

namespace Playhouse.Games.Planes;

/// <summary>A present is on its way to the pilot. Null for one that won't come after all.</summary>
public sealed class HeroPresentGrabSignal : ASignal<PresentContent?>;
