namespace Playhouse.Games.Boats;

/// <summary>Something before the sky that is away while an island is open whose game is played there.</summary>
public sealed class OpenSkyObject : OpenSeaObject
{
    protected override void Leave() => SceneObject.Active = Island.opened is not { _needsClearSky: true };

    protected override void Return() => SceneObject.Active = true;
}
