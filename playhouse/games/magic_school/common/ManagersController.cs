using Playhouse.Gameplay;

namespace Playhouse.Games.MagicSchool;

/// <summary>Makes, on the first visit, what lives on when the school is left. Later ones go at once.</summary>
public sealed class ManagersController : SoleComponent<ManagersController>
{
    internal Template[] _managerTemplates = [];

    protected override void OnWake()
    {
        if (!PublishForever())
            return;
        foreach (var template in _managerTemplates)
            template.Make(SceneObject);
    }
}
