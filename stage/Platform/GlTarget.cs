using Silk.NET.OpenGL;

namespace Stage;

/// <summary>Gives access to the pixels of a texture, to fill and to read them.</summary>
internal readonly struct GlTarget
{
    private readonly GL _gl;
    private readonly uint _id;

    public GlTarget(GL gl, uint textureId)
    {
        _gl = gl;
        _id = gl.GenFramebuffer();
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, _id);
        gl.FramebufferTexture2D(
            FramebufferTarget.Framebuffer, FramebufferAttachment.ColorAttachment0, TextureTarget.Texture2D, textureId, level: 0);
    }

    /// <summary>The next pixels that are read are the texture's.</summary>
    public void BeginReading() => _gl.BindFramebuffer(FramebufferTarget.Framebuffer, _id);

    /// <summary>The next pixels that are copied go into the texture.</summary>
    public void BeginFilling() => _gl.BindFramebuffer(FramebufferTarget.DrawFramebuffer, _id);

    public void Free() => _gl.DeleteFramebuffer(_id);
}
