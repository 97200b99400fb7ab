using Playhouse.Painting;
using UserPreferences = Playhouse.Shell.UserPreferences;

namespace Playhouse.Games.Garage;

/// <summary>A tool that paints in one of the painter's modes.</summary>
public sealed class Brush : PaintTool
{
    internal DrawMode drawMode;

    /// <summary>The brush, the pattern or the stamp. A pencil needs none.</summary>
    internal Sprite? brush;

    /// <summary>The particles that fly off it. Null for those of its mode.</summary>
    internal Template? particlesTemplate;

    /// <summary>Radius of the line that a pencil draws, in pixels of the painting.</summary>
    private const int PencilSize = 13;

    /// <summary>Radius of what lays a pattern, in pixels of the painting.</summary>
    private const int RollerSize = 70;

    public void UseBrush()
    {
        if (!IsInPaintDepartment || PaintDepartment.Instance is not { } department)
            return;
        Signals.Get<UseBrushSignal>().Dispatch(canPlayAnimationOfHero);
        UserPreferences.Instance.UseLastBrush = paintToolName;
        Choose();

        var paint = department.magicPaint;
        Use(paint);
        paint.SetColor(ColorPickElement.PickedColor);
        if (particlesTemplate != null)
            paint.SetParticle(particlesTemplate);
        if (audioClip != null)
            paint.SetAudio(audioClip);
        department.lastBrush = this;
    }

    private void Use(MagicPaint paint)
    {
        switch (drawMode)
        {
            case DrawMode.Pencil: paint.UsePencil(PencilSize); break;
            case DrawMode.Brush: paint.UseBrush(brush!); break;
            case DrawMode.Spray or DrawMode.Scatter: paint.UseSpray(brush!); break;
            case DrawMode.ScatterPro: paint.UseScatter(brush!); break;
            case DrawMode.Rail: paint.UseRail(brush!, RollerSize); break;
            case DrawMode.Sand: paint.UseSand(brush!, RollerSize); break;
            case DrawMode.Pattern: paint.UsePattern(brush!, RollerSize); break;
            case DrawMode.Paster: paint.UsePaster(brush!, autoPaster: true); break;
            case DrawMode.Rainbow: paint.UseRainbow(brush!); break;
        }
    }
}
