namespace Playhouse.Games.Boats;

/// <summary>Lights that burn only at night.</summary>
public sealed class NightLights : Component
{
    internal SceneObject _lights = null!;

    private DayNightController? _sky;

    protected override void OnWake() => _lights.Active = false;

    protected override void OnStart()
    {
        _sky = DayNightController.instance;
        _sky?._onChange.Add(Switch);
        Switch();
    }

    protected override void OnDestroy() => _sky.Alive()?._onChange.Remove(Switch);

    public void Switch() => _lights.Active = _sky.Alive()?.currentCondition == DayConditions.Night;
}
