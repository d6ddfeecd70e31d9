namespace Arena.Engine.Desktop.Interface;

internal static class InterfaceShaders
{
    public const string Vertex = """
        layout(location = 0) in vec2 place;
        layout(location = 1) in vec2 texturePlace;
        layout(location = 2) in vec4 color;
        uniform vec2 pictureSize;
        noperspective out vec2 seen;
        noperspective out vec4 tint;

        void main()
        {
            seen = texturePlace;
            tint = color;
            gl_Position = vec4(place.x / pictureSize.x * 2 - 1, 1 - place.y / pictureSize.y * 2, 0, 1);
        }
        """;

    /// <summary>Colours come and go multiplied by their alpha.</summary>
    public const string Fragment = """
        noperspective in vec2 seen;
        noperspective in vec4 tint;
        uniform sampler2D picture;
        out vec4 result;

        #ifdef EFFECTS
        uniform float silhouette;
        uniform float grayscale;
        uniform float progress;
        uniform float shineTime;
        uniform vec4 part; // left, top, right and bottom of the picture on its texture

        const vec3 night = vec3(0.165, 0.102, 0.282);
        const float slope = 0.08;
        const float shinePeriod = 1.6;

        vec3 fill(vec3 color, float alpha, vec2 place)
        {
            float level = 1 - place.y + (place.x - 0.5) * slope;
            float border = progress * (1 + slope) - slope / 2;
            if (progress >= 1 || level < border) return color;
            if (progress > 0 && level < border + 0.012) return vec3(alpha);
            return night * alpha;
        }

        vec3 shine(vec3 color, float alpha, vec2 place)
        {
            float band = fract(shineTime / shinePeriod) * 2.4 - 0.7;
            float distance = abs(place.x + (1 - place.y) * 0.35 - band);
            return distance < 0.09 || abs(distance - 0.14) < 0.02 ? mix(color, vec3(alpha), 0.7) : color;
        }
        #endif

        void main()
        {
            vec4 color = texture(picture, seen);
        #ifdef EFFECTS
            vec2 place = (seen - part.xy) / (part.zw - part.xy);
            color.rgb = fill(color.rgb, color.a, place);
            if (shineTime >= 0) color.rgb = shine(color.rgb, color.a, place);
            color.rgb = mix(color.rgb, vec3(dot(color.rgb, vec3(0.3, 0.59, 0.11))), grayscale);
            if (silhouette > 0) color = vec4(color.a);
        #endif
            result = color * tint;
        }
        """;
}
