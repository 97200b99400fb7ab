using Silk.NET.OpenGL;

namespace Stage;

/// <summary>Lets the graphics card draw into a texture, with smooth edges, and read it back.</summary>
internal sealed class GlTarget(GL gl, uint textureId, Texture texture)
{
    private readonly uint _plain = PlainBuffer(gl, textureId);
    private readonly int _width = texture.Width;
    private readonly int _height = texture.Height;
    private uint _smooth;
    private uint _colors;
    private uint _stencil;

    /// <summary>What is drawn from now on goes over what the texture holds.</summary>
    public void Begin()
    {
        if (_smooth == 0)
            AddSmoothBuffer();
        Copy(_plain, _smooth);
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, _smooth);
    }

    /// <summary>Brings what was drawn into the texture.</summary>
    public void End() => Copy(_smooth, _plain);

    /// <summary>The next pixels that are read are the texture's.</summary>
    public void BeginReading() => gl.BindFramebuffer(FramebufferTarget.Framebuffer, _plain);

    public void Free()
    {
        gl.DeleteFramebuffer(_plain);
        if (_smooth == 0)
            return;
        gl.DeleteFramebuffer(_smooth);
        gl.DeleteRenderbuffer(_colors);
        gl.DeleteRenderbuffer(_stencil);
    }

    private static uint PlainBuffer(GL gl, uint textureId)
    {
        var id = gl.GenFramebuffer();
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, id);
        gl.FramebufferTexture2D(FramebufferTarget.Framebuffer, FramebufferAttachment.ColorAttachment0, TextureTarget.Texture2D, textureId, 0);
        return id;
    }

    private void AddSmoothBuffer()
    {
        _smooth = gl.GenFramebuffer();
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, _smooth);
        _colors = Attach(FramebufferAttachment.ColorAttachment0, InternalFormat.Rgba8);
        _stencil = Attach(FramebufferAttachment.DepthStencilAttachment, InternalFormat.Depth24Stencil8);
        if (gl.CheckFramebufferStatus(FramebufferTarget.Framebuffer) != GLEnum.FramebufferComplete)
            throw new InvalidOperationException($"The graphics card can't draw into a texture of {_width} x {_height}");
    }

    private uint Attach(FramebufferAttachment place, InternalFormat format)
    {
        var id = gl.GenRenderbuffer();
        gl.BindRenderbuffer(RenderbufferTarget.Renderbuffer, id);
        gl.RenderbufferStorageMultisample(RenderbufferTarget.Renderbuffer, GameWindow.Samples, format, (uint)_width, (uint)_height);
        gl.FramebufferRenderbuffer(FramebufferTarget.Framebuffer, place, RenderbufferTarget.Renderbuffer, id);
        return id;
    }

    private void Copy(uint from, uint to)
    {
        gl.BindFramebuffer(FramebufferTarget.ReadFramebuffer, from);
        gl.BindFramebuffer(FramebufferTarget.DrawFramebuffer, to);
        gl.Disable(EnableCap.ScissorTest);
        gl.BlitFramebuffer(0, 0, _width, _height, 0, 0, _width, _height, ClearBufferMask.ColorBufferBit, BlitFramebufferFilter.Nearest);
    }
}
