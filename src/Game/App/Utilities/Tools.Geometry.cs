namespace Game;

public static partial class Tools
{
    /// <summary>The midpoint, moved sideways: the control point of a curved flight. Positive is left of the way from begin to end.</summary>
    public static Vector2 GetMiddlePoint(Vector2 begin, Vector2 end, float delta)
    {
        var way = end - begin;
        var side = way == Vector2.Zero ? Vector2.Zero : Vector2.Normalize(new(-way.Y, way.X));
        return (begin + end) / 2 + side * delta;
    }

    /// <summary>On which side of the line A-B the point M lies.</summary>
    public static int GetSign(Vector2 A, Vector2 B, Vector2 M) => MathF.Sign((B.X - A.X) * (M.Y - A.Y) - (B.Y - A.Y) * (M.X - A.X));

    public static Vector2 RotatePointAroundPivot(Vector2 point, Vector2 pivot, float degrees) =>
        Vector2.Transform(point, Matrix3x2.CreateRotation(degrees * MathF.PI / 180, pivot));

    public static bool EqualVector3(Vector3 a, Vector3 b) => Vector3.DistanceSquared(a, b) < 1e-7f;

    /// <summary>Inside the picture, or as near to it as this fraction of its size.</summary>
    public static bool IsObjectSeenByCamera(SceneObject gameObj, float delta)
    {
        var place = gameObj.ScreenPosition / Screen.Points + new Vector2(.5f);
        return place.X > -delta && place.X < 1 + delta && place.Y > -delta && place.Y < 1 + delta;
    }

    /// <summary>Outside the picture enlarged by the padding, in world units.</summary>
    public static bool IsOutOfScreen(Vector2 pos, float padding)
    {
        var half = Screen.Points / 2 / Screen.PointsPerUnit + new Vector2(padding);
        return pos.X < -half.X || pos.X > half.X || pos.Y < -half.Y || pos.Y > half.Y;
    }
}
