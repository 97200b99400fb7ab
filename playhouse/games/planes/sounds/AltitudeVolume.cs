namespace Playhouse.Games.Planes;

/// <summary>Makes its source the louder the nearer the plane is to some height.</summary>
internal sealed class AltitudeVolume : Component
{
    internal float _volume;

    /// <summary>The height below which there is silence.</summary>
    internal float _from;

    /// <summary>The height at which it is loudest.</summary>
    internal float _to;

    /// <summary>The height above which there is silence again.</summary>
    internal float _until;

    private SoundSource _source = null!;

    protected override void OnWake() => _source = Get<SoundSource>()!;

    protected override void OnFrame()
    {
        if (PlaneData.instance?.planeInMemory is not { } plane)
            return;
        var height = plane.Transform.Position.Y;
        var share = height < _to || float.IsInfinity(_until) ? Calc.InverseLerp(_from, _to, height) : Calc.InverseLerp(_until, _to, height);
        _source.Volume = _volume * share;
    }
}
