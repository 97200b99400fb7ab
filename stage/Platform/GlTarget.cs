using Silk.NET.OpenGL;

namespace Stage;

/// <summary>Lets the graphics card draw into a texture and read it back.</summary>
internal sealed class GlTarget
{
    private readonly uint _stencil;

    public GlTarget(GL gl, uint textureId, Texture texture)
    {
        Id = gl.GenFramebuffer();
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, Id);
        gl.FramebufferTexture2D(FramebufferTarget.Framebuffer, FramebufferAttachment.ColorAttachment0, TextureTarget.Texture2D, textureId, 0);

        _stencil = gl.GenRenderbuffer();
        gl.BindRenderbuffer(RenderbufferTarget.Renderbuffer, _stencil);
        gl.RenderbufferStorage(RenderbufferTarget.Renderbuffer, InternalFormat.Depth24Stencil8, (uint)texture.Width, (uint)texture.Height);
        gl.FramebufferRenderbuffer(
            FramebufferTarget.Framebuffer, FramebufferAttachment.DepthStencilAttachment, RenderbufferTarget.Renderbuffer, _stencil);
        if (gl.CheckFramebufferStatus(FramebufferTarget.Framebuffer) != GLEnum.FramebufferComplete)
            throw new InvalidOperationException($"The graphics card can't draw into {texture} of {texture.Width} x {texture.Height}");
    }

    public uint Id { get; }

    public void Free(GL gl)
    {
        gl.DeleteFramebuffer(Id);
        gl.DeleteRenderbuffer(_stencil);
    }
}
