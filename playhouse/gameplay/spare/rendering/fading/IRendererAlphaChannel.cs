namespace Playhouse.Gameplay;

/// <summary>Something that can be seen through, whatever it is.</summary>
public interface IRendererAlphaChannel
{
    float GetAlpha();

    void SetAlpha(float alpha);
}
