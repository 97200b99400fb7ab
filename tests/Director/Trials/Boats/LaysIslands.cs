/*
 * Holds back the making of its islands until OnStart, then puts each below its own object at X 0,
 * _distance, twice _distance and so on.
 */
using Stage;

namespace Director.Trials;

/// <summary>Lays islands in a row once there is a camera.</summary>
internal sealed class LaysIslands : Component
{
    internal Func<SceneObject>[] _islands = [];
    internal float _distance;

    protected internal override void OnStart()
    {
        foreach (var (i, make) in _islands.Index())
        {
            // Made asleep, so that it has its place before it is added. Only X is replaced; Y and
            // Z stay as the island brings them.
            var island = new Template("Island", make).MakeAsleep();
            island.Transform.Position = island.Transform.Position with { X = i * _distance };
            SceneObject.Add(island);
        }
    }
}
