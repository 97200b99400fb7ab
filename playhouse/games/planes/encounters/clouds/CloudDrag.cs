namespace Playhouse.Games.Planes;

/// <summary>A cloud from which it rains while a finger has it.</summary>
public sealed class CloudDrag : Component
{
    /// <summary>The area in which plants grow.</summary>
    internal SceneObject _growthArea = null!;
    internal ParticleEmitter _rain = null!;

    protected override void OnWake() => Rain(false);

    public void OnBeginDrag() => Rain(true);

    public void OnEndDrag() => Rain(false);

    private void Rain(bool isOn)
    {
        _growthArea.Active = isOn;
        _rain.Emits = isOn;
    }
}
