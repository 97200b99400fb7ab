using Playhouse.Games.Boats;
using Stage;

namespace Director.Trials;

/// <summary>Lays islands in a row once there is a camera, and opens the first one on which one can play.</summary>
internal sealed class OpensIslands : Component
{
    internal Func<SceneObject>[] _islands = [];
    internal float _distance;

    protected internal override void OnStart()
    {
        foreach (var (i, make) in _islands.Index())
        {
            var island = new Template("Island", make).MakeAsleep();
            island.Transform.Position = island.Transform.Position with { X = i * _distance };
            SceneObject.Add(island);
        }
        SceneObject.GetBelow<Island>()?.Open();
    }
}
