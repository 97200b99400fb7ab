namespace Playhouse.Games.Boats;

/// <param name="name">The name of a port.</param>
/// <param name="state">Something may be placed on the way there.</param>
internal readonly record struct GenerateBool(string name, bool state);
