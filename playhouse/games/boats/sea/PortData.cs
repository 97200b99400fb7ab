using Playhouse.Shell;

namespace Playhouse.Games.Boats;

/// <param name="portTemplate">Stands at both ends of the way.</param>
internal sealed record PortData(Template portTemplate, IslandType IslandType);
