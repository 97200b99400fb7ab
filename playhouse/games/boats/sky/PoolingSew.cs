namespace Playhouse.Games.Boats;

/// <summary>A strip of scenery that is seen at any time of the day.</summary>
public sealed class PoolingSew : SceneryStrip
{
    protected override void OnStart() => Build();

    private protected override void Moved(SceneObject piece) => piece.Active = true;
}
