using Playhouse.Shell;

namespace Playhouse.Games.Cars;

/// <summary>What only the garage of one world has.</summary>
internal sealed record GarageElement(IslandType garage, params SceneObject[] objectsToActivate);
