using Playhouse.Games.Garage;
using Stage;

namespace Director.Trials.Garage;

/// <summary>Stands ready to be painted as soon as the garage is open. Its paint is twice as fine as its drawing.</summary>
internal sealed class PaintedBoat : Component, IPaintedVehicle
{
    public SpriteRenderer BodySprite => Get<SpriteRenderer>()!;

    public Bitmap? MainTexture { get; private set; }

    public Bitmap? FirstLoadTexture { get; private set; }

    protected internal override void OnStart()
    {
        using var drawn = Bitmap.Of(BodySprite.Sprite!);
        MainTexture = drawn.Scaled(drawn.Width * 2, drawn.Height * 2);
        FirstLoadTexture = Bitmap.Of(MainTexture);
        BodySprite.Sprite = BodySprite.Sprite!.Repainted(MainTexture);
        PaintDepartment.Instance!.SetVehicle(this);
    }

    protected internal override void OnDestroy()
    {
        MainTexture?.Dispose();
        FirstLoadTexture?.Dispose();
    }
}
