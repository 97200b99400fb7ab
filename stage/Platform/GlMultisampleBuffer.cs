using Silk.NET.OpenGL;

namespace Stage;

/// <summary>
/// The multisampled buffer in which pictures for textures are first drawn, for smooth edges. It takes several times the memory of a
/// texture, so all share one, as large as the largest needs.
/// </summary>
internal sealed class GlMultisampleBuffer(GL gl)
{
    private uint _id;
    private uint _colors;
    private uint _stencil;
    private int _width;
    private int _height;
    private bool _isInUse;

    /// <summary>What is drawn from now on comes here.</summary>
    public void Begin(int width, int height, Color ground)
    {
        _isInUse = true;
        if (width > _width || height > _height)
            Grow(Math.Max(width, _width), Math.Max(height, _height));
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, _id);
        gl.Disable(EnableCap.ScissorTest);
        gl.ClearColor(ground.R, ground.G, ground.B, ground.A);
        gl.Clear(ClearBufferMask.ColorBufferBit);
    }

    public void CopyTo(GlTarget target, int width, int height)
    {
        gl.BindFramebuffer(FramebufferTarget.ReadFramebuffer, _id);
        target.BeginFilling();
        gl.Disable(EnableCap.ScissorTest);
        gl.BlitFramebuffer(0, 0, width, height, 0, 0, width, height, ClearBufferMask.ColorBufferBit, BlitFramebufferFilter.Nearest);
    }

    /// <summary>To be told of each frame's end. After one without such pictures, its memory is given back.</summary>
    public void EndFrame()
    {
        if (!_isInUse && _id != 0)
        {
            gl.DeleteFramebuffer(_id);
            gl.DeleteRenderbuffer(_colors);
            gl.DeleteRenderbuffer(_stencil);
            _id = 0;
            _width = 0;
            _height = 0;
        }
        _isInUse = false;
    }

    private void Grow(int width, int height)
    {
        if (_id == 0)
        {
            _id = gl.GenFramebuffer();
            _colors = gl.GenRenderbuffer();
            _stencil = gl.GenRenderbuffer();
        }
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, _id);
        Attach(_colors, FramebufferAttachment.ColorAttachment0, InternalFormat.Rgba8, width, height);
        Attach(_stencil, FramebufferAttachment.DepthStencilAttachment, InternalFormat.Depth24Stencil8, width, height);
        if (gl.CheckFramebufferStatus(FramebufferTarget.Framebuffer) != GLEnum.FramebufferComplete)
            throw new InvalidOperationException($"The graphics card can't draw into a texture of {width} x {height}");
        (_width, _height) = (width, height);
    }

    private void Attach(uint part, FramebufferAttachment place, InternalFormat format, int width, int height)
    {
        gl.BindRenderbuffer(RenderbufferTarget.Renderbuffer, part);
        gl.RenderbufferStorageMultisample(RenderbufferTarget.Renderbuffer, SdlWindow.Samples, format, (uint)width, (uint)height);
        gl.FramebufferRenderbuffer(FramebufferTarget.Framebuffer, place, RenderbufferTarget.Renderbuffer, part);
    }
}
