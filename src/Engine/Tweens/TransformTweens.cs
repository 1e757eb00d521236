namespace Engine;

/// <summary>Tweens of where a thing stands, how it is turned and how large it is. One of a single axis leaves the others free.</summary>
public static class TransformTweens
{
    const int X = 0, Y = 1, Z = 2;

    extension(Transform t)
    {
        public Tween TweenPosition(Vector3 to, float seconds) => Tweens.Of(t, () => t.Position, v => t.Position = v, to, seconds);
        public Tween TweenX(float to, float seconds) => t.PositionAxis(X, to, seconds);
        public Tween TweenY(float to, float seconds) => t.PositionAxis(Y, to, seconds);
        public Tween TweenZ(float to, float seconds) => t.PositionAxis(Z, to, seconds);

        public Tween TweenLocalPosition(Vector3 to, float seconds) =>
            Tweens.Of(t, () => t.LocalPosition, v => t.LocalPosition = v, to, seconds);

        public Tween TweenLocalX(float to, float seconds) => t.LocalPositionAxis(X, to, seconds);
        public Tween TweenLocalY(float to, float seconds) => t.LocalPositionAxis(Y, to, seconds);
        public Tween TweenLocalZ(float to, float seconds) => t.LocalPositionAxis(Z, to, seconds);

        public Tween TweenScale(Vector3 to, float seconds) => Tweens.Of(t, () => t.LocalScale, v => t.LocalScale = v, to, seconds);
        public Tween TweenScale(float to, float seconds) => t.TweenScale(new Vector3(to), seconds);
        public Tween TweenScaleX(float to, float seconds) => t.ScaleAxis(X, to, seconds);
        public Tween TweenScaleY(float to, float seconds) => t.ScaleAxis(Y, to, seconds);
        public Tween TweenScaleZ(float to, float seconds) => t.ScaleAxis(Z, to, seconds);

        /// <summary>Each angle goes the shorter way round.</summary>
        public Tween TweenEuler(Vector3 to, float seconds) =>
            new ValueTween<Vector3>(seconds, () => t.Euler, v => t.Euler = v, Towards(to)) { Target = t };

        /// <summary>Each angle goes the shorter way round.</summary>
        public Tween TweenLocalEuler(Vector3 to, float seconds) =>
            new ValueTween<Vector3>(seconds, () => t.LocalEuler, v => t.LocalEuler = v, Towards(to)) { Target = t };

        /// <summary>Turns about its own axes by these degrees, which may be more than a full turn.</summary>
        public Tween TweenSpin(Vector3 by, float seconds) =>
            new ValueTween<Quaternion>(seconds, () => t.LocalRotation, q => t.LocalRotation = q, Spinning(by)) { Target = t };

        /// <summary>Along a smooth path from where it is through the points; a closed one leads back there.</summary>
        public Tween TweenPath(IEnumerable<Vector3> points, float seconds, bool closed = false) =>
            new ValueTween<Vector3>(seconds, () => t.Position, v => t.Position = v, Along([.. points], closed)) { Target = t };

        Tween PositionAxis(int axis, float to, float seconds) =>
            Tweens.Of(t, () => t.Position[axis], v => t.Position = t.Position.WithElement(axis, v), to, seconds);

        Tween LocalPositionAxis(int axis, float to, float seconds) =>
            Tweens.Of(t, () => t.LocalPosition[axis], v => t.LocalPosition = t.LocalPosition.WithElement(axis, v), to, seconds);

        Tween ScaleAxis(int axis, float to, float seconds) =>
            Tweens.Of(t, () => t.LocalScale[axis], v => t.LocalScale = t.LocalScale.WithElement(axis, v), to, seconds);
    }

    static Func<Vector3, float, Vector3> Towards(Vector3 to) => (from, share) =>
        from + share * new Vector3(Maths.DeltaAngle(from.X, to.X), Maths.DeltaAngle(from.Y, to.Y), Maths.DeltaAngle(from.Z, to.Z));

    static Func<Quaternion, float, Quaternion> Spinning(Vector3 by) => (from, share) => from * Quaternion.FromEuler(by * share);

    static Func<Vector3, float, Vector3> Along(Vector3[] points, bool closed)
    {
        Spline? path = null;
        return (from, share) => (path ??= PathFrom(from, points, closed)).Position(share);
    }

    // A point given twice would put a kink into the path.
    static Spline PathFrom(Vector3 start, Vector3[] points, bool closed)
    {
        const float SamePlace = 1e-3f;
        List<Vector3> all = [start];
        foreach (var point in points)
            if (Vector3.Distance(point, all[^1]) > SamePlace) all.Add(point);
        if (closed && all.Count > 1 && Vector3.Distance(start, all[^1]) <= SamePlace) all.RemoveAt(all.Count - 1);
        return new Spline { Points = [.. all], Closed = closed };
    }
}
