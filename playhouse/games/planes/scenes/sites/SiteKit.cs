using Playhouse.Gameplay;
using Playhouse.Shell;

namespace Playhouse.Games.Planes;

/// <summary>What a game at a building site is given.</summary>
/// <param name="Zone">Tells when the child comes and leaves.</param>
/// <param name="Played">Whatever is below it exists only while the child plays: hints, music, buttons.</param>
internal sealed record SiteKit(MiniGameController Zone, SceneObject Played, HintHand Hand, Narrator Narrator);
