namespace Game;

/// <summary>Lets the player spin what stands on it; let go, it coasts and then turns back to its best side.</summary>
public sealed class Turntable : Script
{
    /// <summary>Degrees for each canvas unit dragged.</summary>
    public float Sensitivity = 0.4f;
    /// <summary>How quickly a spin dies down.</summary>
    public float Friction = 4;
    /// <summary>Seconds after letting go before it turns back.</summary>
    public float Patience = 3;

    float restYaw, yaw, lastYaw, speed, letGoAt;
    bool held;

    public void Hold(bool holding) => (held, letGoAt) = (holding, Clock.Now);

    /// <param name="units">To the right, on the canvas.</param>
    public void Drag(float units) => yaw -= units * Sensitivity;

    protected override void OnCreated() => restYaw = yaw = lastYaw = Transform.LocalEuler.Y;

    protected override void OnFrame(float dt)
    {
        if (dt <= 0) return;
        if (held) speed = float.Lerp(speed, (yaw - lastYaw) / dt, 0.5f);
        else
        {
            speed -= speed * Maths.Damp(Friction, dt);
            yaw += speed * dt;
            if (Clock.Now > letGoAt + Patience) yaw += Maths.DeltaAngle(yaw, restYaw) * Maths.Damp(Friction, dt);
        }
        lastYaw = yaw;
        Transform.LocalEuler = new(0, yaw, 0);
    }
}
