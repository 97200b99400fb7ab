using Playhouse.Gameplay;

namespace Playhouse.Services;

/// <summary>Makes the analytics object, once a run.</summary>
public sealed class AnalyticsPersistentContainer : SoleComponent<AnalyticsPersistentContainer>
{
    internal Template _template = null!;

    protected override void OnWake()
    {
        if (PublishForever())
            _template.Make(SceneObject);
    }
}
