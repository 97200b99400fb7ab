namespace Playhouse.Games.Cars;

/// <summary>The noise of a wheel that rolls quickly over the town's road. Snow and night are quiet.</summary>
public sealed class SoundOnRoad : Component
{
    internal SoundClip? _clip;
    internal MixGroup? _group;

    private const float Quick = 10;

    private SoundSource _source = null!;
    private GetOnRoad? _wheel;
    private bool isScene = true;

    public bool OnRoad => _wheel is { onRoad: true };

    protected override void OnWake()
    {
        _source = SceneObject.Add(new SoundSource { Clip = _clip, Loops = true, Volume = 0, Group = _group });
        _wheel = Get<GetOnRoad>();
        ListenUntilDestroyed(ScenesManager.OnLoadingDone, Decide);
    }

    protected override void OnStart() => Decide();

    protected override void OnLateFrame()
    {
        if (!isScene || CarWheel.instance is not { } car)
            return;
        var isLouder = OnRoad && MathF.Abs(car.rb2d.Velocity.X) >= Quick;
        _source.Volume = Calc.Clamp01(_source.Volume + (isLouder ? Clock.FrameTime : -Clock.FrameTime));
    }

    /// <summary>The wheel goes through all scenes with its car.</summary>
    private void Decide()
    {
        isScene = Scenes.Active.Name == ConstantsCars.CityScene;
        _source.Volume = 0;
        if (isScene)
            _source.Play();
        else
            _source.Stop();
    }
}
